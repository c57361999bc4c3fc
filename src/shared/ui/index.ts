// The kit's public index. It names every member, so that a bundle loads a component when it is first used.

export { NativeVideoPlayer } from '@/shared/platform/video';
export { Button, type ButtonProps, ButtonType, CloseButton } from './button';
export { OperationCard, type OperationCardProps, Panel, type PanelProps } from './cards';
export {
  CodeEntryCard,
  type CodeEntryCardProps,
  type OtpDelivery,
  RequiredConfirmationCard,
  type RequiredConfirmationCardProps,
  Timer,
  type TimerProps,
} from './code-entry';
export { Collapsible } from './collapsible';
export {
  Checkbox,
  type CheckboxProps,
  ProgressBar,
  StepProgress,
  type SwitchOption,
  SwitchSelector,
  type SwitchSelectorProps,
  Tag,
  type TagProps,
  TagType,
  ToggleSwitch,
  type ToggleSwitchProps,
} from './controls';
export { Dropdown } from './dropdown';
export { EmptyComponent, type EmptyComponentProps } from './empty';
export {
  ErrorBoundary,
  type ErrorBoundaryProps,
  ErrorPlaceholder,
  type ErrorPlaceholderProps,
  ErrorScreen,
  ErrorScreenImageType,
  type ErrorScreenProps,
  ErrorScreenType,
  ResetBoundariesProvider,
  useResetBoundariesKey,
} from './errors';
export {
  DateFilterPicker,
  type DateFilterPickerHandle,
  type DateFilterPickerProps,
  type FilterOption,
  FilterPanel,
  type FilterPanelHandle,
  type FilterPanelProps,
  FilterTag,
  type FilterTagProps,
  FilterTagsList,
  type FilterTagsListProps,
} from './filters';
export {
  CategoryTitleRow,
  type CategoryTitleRowProps,
  ProviderSelector,
  type ProviderSelectorProps,
} from './games';
export {
  Gradient,
  GradientBorder,
  type GradientColors,
  type GradientDescription,
  type GradientProps,
  gradientStyle,
} from './gradient';
export { AdditionalHeader, type AdditionalHeaderProps } from './header';
export {
  HtmlContent,
  type HtmlContentProps,
  type HtmlTagsStyles,
  htmlTagsStyles,
  readHtmlText,
} from './html';
export {
  AdultSignIcon,
  AllGamesIcon,
  ArrowRightIcon,
  ArrowUpIcon,
  ArrowUpTriangleIcon,
  AttentionIcon,
  BankAccountIcon,
  BasketballMenuIcon,
  BetLossIcon,
  BetWinIcon,
  BoxingMenuIcon,
  CasinoMenuIcon,
  CheckboxIcon,
  CheckboxSelectedIcon,
  CheckmarkIcon,
  ClockIcon,
  CloseIcon,
  CloseMenuIcon,
  ClosePromoIcon,
  CloverMenuIcon,
  CoinsIcon,
  CopyIcon,
  CrossCircleIcon,
  CrossIcon,
  CybersportMenuIcon,
  DinaCardLogo,
  DinaModalCloseIcon,
  DocumentsIcon,
  DotIcon,
  EditIcon,
  EnvelopeIcon,
  FavoriteIcon,
  FavoriteLabelIcon,
  FavoritesMenuIcon,
  FilterIcon,
  FootballMenuIcon,
  FormulaMenuIcon,
  GamesTabIcon,
  HeaderFooterIcon,
  HidePasswordIcon,
  HockeyMenuIcon,
  HomeIcon,
  HomeTabIcon,
  InstantGamesMenuIcon,
  LiveCasinoMenuIcon,
  LiveSportMenuIcon,
  LockStrokeIcon,
  Logo,
  LogoOrvane,
  LogoRumbo88,
  LogoTamsic,
  MenuTabIcon,
  NewMenuIcon,
  NotVerifiedBadge,
  OpenMenuIcon,
  PhoneIcon,
  PlayIcon,
  PlusSquareIcon,
  PopularMenuIcon,
  ProcessingBadge,
  ProfileBoldIcon,
  ProfileIcon,
  ProfileStrokeIcon,
  PromoMenuIcon,
  PromoTabIcon,
  QuestionMarkIcon,
  RecentGamesMenuIcon,
  SearchIcon,
  SearchTabIcon,
  ShowPasswordIcon,
  SlotsMenuIcon,
  SportTabIcon,
  SuccessfulCopyIcon,
  SupportIcon,
  TableGamesMenuItem,
  TableTennisMenuIcon,
  TelegramIcon,
  TennisMenuIcon,
  TicketStrokeIcon,
  TimerIcon,
  TooltipIcon,
  UnderConstructionIcon,
  ValidationErrorIcon,
  ValidationSuccessIcon,
  VerifiedBadge,
  VolleyballMenuIcon,
  WalletStrokeIcon,
  WhatsAppIcon,
} from './icons';
export { GAME_IMAGE_FALLBACK } from './images';
export {
  AmountInput,
  ContactInput,
  EmailInput,
  Input,
  LabeledInput,
  type LabeledInputProps,
  PasswordInput,
  PhoneInput,
  PhoneInputHelper,
  PhoneMaskContext,
  PromoInput,
  SearchInput,
  VerificationCodeInput,
} from './inputs';
export { openAppLink, openExternalUrl } from './links';
export {
  CustomModal,
  type CustomModalProps,
  NoDepositsWithdrawalModal,
  VerificationRequiredModal,
  type VerificationRequiredVariant,
} from './modal';
export { PaymentWebView, type PaymentWebViewProps } from './payment-page';
export {
  QuickActionButton,
  type QuickActionButtonItem,
  type QuickActionButtonProps,
  type QuickActionEntry,
  type QuickActionItem,
} from './quick-action';
export {
  DismissKeyboardScrollContent,
  DismissKeyboardView,
  StatusBarBackground,
  TwoFingerSwipeHandler,
} from './screen';
export { RefreshControl, type RefreshControlProps, snapping, TextWidth } from './scroll';
export {
  type ListIcon,
  SeparatedList,
  type SeparatedListEntry,
  SeparatedListItem,
  type SeparatedListItemProps,
} from './separated-list';
export {
  Skeleton,
  SkeletonAvatar,
  SkeletonButton,
  SkeletonCard,
  SkeletonContainer,
  SkeletonFormField,
  SkeletonGamesSlider,
  SkeletonImage,
  SkeletonItem,
  type SkeletonProps,
  SkeletonProvider,
  SkeletonProviders,
  SkeletonShape,
  SkeletonSlider,
  SkeletonText,
  SkeletonVerticalGames,
  useSkeletonAnimation,
} from './skeleton';
export {
  ErrorBlock,
  type ErrorBlockProps,
  openSupportChat,
  type SelfExclusionDetails,
  SelfExclusionErrorBlock,
} from './support';
export {
  getCachedSvg,
  prefetchSvg,
  ServerPicture,
  type ServerPictureProps,
  SvgUriColored,
  type SvgUriColoredProps,
} from './svg';
export { useSystemBack } from './system-back';
export { COLORS, Typography } from './theme';
export { showToastError, showToastSuccess, showToastWarning, ToastHost } from './toast';
export { Tooltip } from './tooltip';
export { WebPageView, type WebPageViewProps } from './web-page';
