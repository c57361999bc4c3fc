// What the request chain and the session ask must have registered itself before the first request leaves.
import '@/entities/profile';
import '@/entities/session';

export { App } from './App';
