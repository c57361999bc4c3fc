import type { DocumentType } from '@/shared/api/federated';
import type { CmsPageDocument } from './api/pages.federated';

/** A page as editors compose it on the server. */
export type CmsPage = NonNullable<DocumentType<typeof CmsPageDocument>['cmsPage']>;

/** One section of a page, as an editor has set it up. */
export type CmsSection = NonNullable<CmsPage['sections']>[number];
