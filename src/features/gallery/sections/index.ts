import type { GallerySection } from '../types';
import { bonusesSection } from './bonuses';
import { iconsSection } from './icons';
import { inputsSection } from './inputs';
import { kitButtons } from './kitButtons';
import { kitCards, kitSkeletons } from './kitCards';
import { kitCodes } from './kitCodes';
import { kitControls } from './kitControls';
import { kitDialogs, kitQuickActions } from './kitDialogs';
import { kitFilters } from './kitFilters';
import { kitHtml, kitLegal } from './kitHtml';
import { kitLists } from './kitLists';
import { kitPagedList } from './kitPagedList';
import { kitPaymentPage } from './kitPaymentPage';
import { logosSection } from './logos';
import { menuSection } from './menu';
import { paymentFieldsSection, paymentFormSection, paymentGuideSection } from './paymentForm';
import { picturesSection } from './pictures';
import { profileSection } from './profile';
import { themeSection } from './theme';
import { verificationSection } from './verification';

export const sections: readonly GallerySection[] = [
  themeSection,
  iconsSection,
  logosSection,
  picturesSection,
  kitButtons,
  inputsSection,
  kitControls,
  kitCards,
  kitSkeletons,
  kitDialogs,
  kitQuickActions,
  kitFilters,
  kitCodes,
  kitLists,
  kitPagedList,
  kitPaymentPage,
  paymentFormSection,
  paymentFieldsSection,
  paymentGuideSection,
  kitHtml,
  kitLegal,
  bonusesSection,
  menuSection,
  verificationSection,
  profileSection,
];
