export { HtmlContent } from './HtmlContent';
export { htmlTagsStyles } from './htmlStyles';
export { readHtmlText } from './parseHtml';
