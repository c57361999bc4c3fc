import { followLink } from '@/shared/ui';

/** The press handler of something with a link; undefined without one, so that it is not a button. */
export const linkPress = (link: string | null | undefined) => (link ? () => followLink(link) : undefined);
