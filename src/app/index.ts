// These slices register with the request chain: they have to load before the first request is sent.
import '@/entities/profile';
import '@/entities/session';

export { App } from './App';
