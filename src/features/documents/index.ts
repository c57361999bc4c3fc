export { DocumentsScreen } from './DocumentsScreen';
export { PdfViewerScreen } from './PdfViewerScreen';
