import { EmptyComponent } from '@/shared/ui';
import { errorCasinoPicture } from '@/shared/ui/images';

/** Stands where games were looked for and there are none. */
export const NoGames = ({ title }: { title: string }) => (
  <EmptyComponent title={title} imageSource={errorCasinoPicture} />
);
