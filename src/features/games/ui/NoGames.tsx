import { EmptyComponent } from '@/shared/ui';
import { errorCasinoPicture } from '@/shared/ui/images';

/** Shown when a search or a filter finds no games. */
export const NoGames = ({ title }: { title: string }) => (
  <EmptyComponent title={title} imageSource={errorCasinoPicture} />
);
