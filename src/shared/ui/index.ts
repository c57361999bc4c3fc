// The kit's public index. It names every member, so that a component loads when it is first used.

export { NativeVideoPlayer } from '@/shared/platform/video';
export { Button, ButtonType, CloseButton, PressableOpacity } from './button';
export { FoldingCard, OperationCard, Panel } from './cards';
export { AutoplayCarousel } from './carousel';
export { Collapsible } from './collapsible';
export {
  Checkbox,
  ProgressBar,
  StepProgress,
  SwitchSelector,
  Tag,
  TagType,
  ToggleSwitch,
} from './controls';
export { DropdownField } from './dropdown';
export { EmptyComponent } from './empty';
export {
  ErrorBoundary,
  ErrorPlaceholder,
  ErrorScreen,
  ErrorScreenImageType,
  ErrorScreenType,
  FailedPlaceholder,
  ResetBoundariesProvider,
  reportBroken,
  useResetBoundariesKey,
  withErrorBoundaryAndSuspense,
} from './errors';
export {
  DateFilterPicker,
  FilteredList,
  type FilterOption,
  FilterPanel,
  type FilterPanelHandle,
  FilterTag,
  FilterTagsList,
  useListFilter,
} from './filters';
export { canTypeAtOnce } from './focus/focusInPage';
export { useStepFocus } from './focus/useStepFocus';
export {
  Gradient,
  GradientBorder,
  gradientStyle,
} from './gradient';
export { AdditionalHeader, type AdditionalHeaderProps } from './header';
export {
  HtmlContent,
  htmlTagsStyles,
  isRichTextEmpty,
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
  drawLogo,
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
  LogoSign,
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
export { balanceEmptyPicture, GAME_IMAGE_FALLBACK } from './images';
export {
  AmountInput,
  ClearButton,
  ContactInput,
  ControlledField,
  EmailInput,
  ErrorRegion,
  FieldFooter,
  Input,
  LabeledInput,
  PasswordInput,
  PhoneInput,
  PhoneInputHelper,
  PhoneMaskContext,
  PromoInput,
  SearchInput,
  useTextField,
  VerificationCodeInput,
} from './inputs';
export { followLink, openAppLink, openExternalUrl, TextLink, usePageLinks } from './links';
export { CustomModal, NoticeModal, Overlay, Sheet } from './modal';
export { PagedList, type Pages } from './paged-list';
export { PaymentWebView } from './payment-page';
export { useAspectRatio } from './picture';
export { QuickActionButton } from './quick-action';
export {
  DismissKeyboardScrollContent,
  DismissKeyboardView,
  type Load,
  Loaded,
  READABLE_WIDTH,
  Screen,
  ScreenLayout,
  SheetEdges,
  StatusBarBackground,
  TwoFingerSwipeHandler,
  useRefresh,
  useScreenInsets,
  Waiting,
} from './screen';
export { RefreshControl, snapping, TextWidth } from './scroll';
export {
  type ListIcon,
  SeparatedList,
  type SeparatedListEntry,
  SeparatedListItem,
} from './separated-list';
export {
  Skeleton,
  SkeletonAvatar,
  SkeletonButton,
  SkeletonCard,
  SkeletonColor,
  SkeletonContainer,
  SkeletonFormField,
  SkeletonGamesSlider,
  SkeletonGroup,
  SkeletonImage,
  SkeletonItem,
  SkeletonProvider,
  SkeletonProviders,
  SkeletonShape,
  SkeletonSlider,
  SkeletonText,
  SkeletonVerticalGames,
  useSkeletonAnimation,
} from './skeleton';
export { Strip } from './strip';
export { ErrorBlock, openSupportChat, WarningPanel } from './support';
export {
  loadSvg,
  prefetchSvg,
  ServerPicture,
  SvgUriColored,
} from './svg';
export { useSystemBack } from './system-back';
export { COLORS, Typography, useRowWrap } from './theme';
export { showToastError, showToastSuccess, showToastWarning, ToastHost } from './toast';
export { Tooltip } from './tooltip';
export { WebPageView } from './web-page';
