export { HtmlContent, type HtmlContentProps } from './HtmlContent';
export { type HtmlTagsStyles, htmlTagsStyles } from './htmlStyles';
export { readHtmlText } from './parseHtml';
