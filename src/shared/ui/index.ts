// The kit's public index. It names every member, so that a bundle loads a component when it is first used.

export { NativeVideoPlayer } from '@/shared/platform/video';
export { Button, ButtonType, LabeledInput } from './button';
export { OperationCard, Panel } from './cards';
export { CodeEntryCard, RequiredConfirmationCard } from './code-entry';
export { Checkbox, ProgressBar, StepProgress, SwitchSelector, Tag, ToggleSwitch } from './controls';
export { ErrorBoundary, ErrorPlaceholder, ResetBoundariesProvider, useResetBoundariesKey } from './errors';
export { DateFilterPicker, FilterPanel, FilterTag, FilterTagsList } from './filters';
export { CategoryTitleRow, ProviderSelector } from './games';
export { GradientBorder } from './gradient';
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
export {
  AmountInput,
  ContactInput,
  EmailInput,
  Input,
  PasswordInput,
  PhoneInput,
  PhoneInputHelper,
  PromoInput,
  SearchInput,
  VerificationCodeInput,
} from './inputs';
export { NoDepositsWithdrawalModal, VerificationRequiredModal } from './modal';
export { PaymentWebView } from './payment-page';
export { QuickActionButton } from './quick-action';
export {
  DismissKeyboardScrollContent,
  DismissKeyboardView,
  StatusBarBackground,
  TwoFingerSwipeHandler,
} from './screen';
export { SkeletonProvider } from './skeleton';
export { prefetchSvg, SvgUriColored } from './svg';
export { COLORS, Typography } from './theme';
export { Tooltip } from './tooltip';
