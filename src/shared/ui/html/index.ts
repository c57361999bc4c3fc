export { HtmlContent } from './HtmlContent';
export { htmlTagsStyles } from './htmlStyles';
export { isRichTextEmpty, readHtmlText } from './parseHtml';
