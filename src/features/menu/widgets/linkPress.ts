import { followLink } from '@/shared/ui';

/** The press of something that opens a link of the server; nothing without a link, so that it is no button then. */
export const linkPress = (link: string | null | undefined) => (link ? () => followLink(link) : undefined);
