/** Lines of text and fields that are longer than this are hard to read. */
export const READABLE_WIDTH = 560;
