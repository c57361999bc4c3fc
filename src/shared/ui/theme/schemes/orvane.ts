/**
 * The default brand's palette, which defines the tokens of all others. A token stands for a role, not for a colour:
 * choose it by role. Tokens without a note complete the set and are not used yet.
 */
export const orvaneColorScheme = {
  Text: {
    /** Titles, body text, input values. */
    Primary: '#F6F7F9',
    /** Text on brand-coloured fills. */
    Secondary: '#0D0E0F',
    /** Links, labels of secondary and link buttons. */
    Brand: '#00C7B1',
    /** Search field text, the flag of the country picker. */
    Tertiary: '#E6F8FF',
    /** Descriptions, captions, footers. */
    Info: '#CBCCCF',
    Success: '#00B147',
    Error: '#FF2F55',
    /** Warnings and pending statuses. */
    Warning: '#FFDF8B',
    /** Disabled and muted text. */
    Disable: '#B2B3B7',
  },
  Buttons: {
    /** Main button, brand accents. Always "#" and six digits: callers append an alpha. */
    Brand: '#00C7B1',
    /** Secondary button while pressed. */
    BrandHover: '#009685',
    /** Main button and link label while pressed. */
    BrandClick: '#005047',
    ButtonSidebar: '#191A1F',
    Light: '#F6F7F9',
    LightHover: 'rgba(246, 247, 249, 0.5)',
    /** An action while it is being saved. */
    LightClick: 'rgba(246, 247, 249, 0.2)',
    Dark: '#0D0E0F',
    DarkHover: '#181A1F',
    /** Selected tab of the sign-in forms. */
    DarkClick: '#4C4D52',
    DotDefault: 'rgba(246, 247, 249, 0.4)',
    DotHover: 'rgba(246, 247, 249, 0.5)',
    DotClick: '#F6F7F9',
    Disabled: 'rgba(94, 97, 101, 0.3)',
    Acent: '#B40091',
    AcentHover: '#771455',
    Tag: '#753BBD',
    TagHover: '#6127A9',
  },
  Background: {
    /** Pages and panels. */
    Body: '#191A1F',
    Footer: '#191A1F',
    /** Transparent end of a fade into `Body`. */
    BodyTransparent: 'rgba(25, 26, 31, 0)',
    Header: '#191A1F',
    /** Cards and raised surfaces. */
    Card: '#323338',
    CardTransparent: 'rgba(50, 51, 56, 0)',
    /** Chips, pressed rows, selected tabs. */
    Tag: '#4C4D52',
    Tags: 'rgba(76, 77, 82, 1)',
    /** The darkest surface, behind whole screens. */
    Black: '#0D0E0F',
    /** Navigation container and tab bar. */
    Main: '#0D0E0F',
    /** Transparent end of a fade into `Main`. */
    MainTransparent: 'rgba(13, 14, 15, 0)',
    /** Progress bar of the warning toast. */
    Alert: '#FFDF8B',
    /** Translucent plates over pictures. */
    Info: 'rgba(25, 26, 31, 0.4)',
    /** Skeleton placeholders. */
    BG_light: 'rgba(43, 47, 51, 1)',
    /** Warning panels. */
    Attention: 'rgba(255, 223, 139, 0.1)',
    /** Success pills, the confirmed identification level. */
    TagBase: '#00B147',
    /** A level or contact that is not confirmed yet. */
    TagVerification: '#B40091',
  },
  Icons: {
    Primary: '#F6F7F9',
    /** Icons on brand-coloured fills. */
    Secondary: '#0D0E0F',
    /** Active tab, spinners, accents. */
    Brand: '#00C7B1',
    /** The muted default of most icons. */
    Tertiary: '#B2B3B7',
    Disabled: 'rgba(230, 248, 255, 0.2)',
    Info: '#B2B3B7',
    Success: '#00B147',
    Warning: '#F9B300',
    Error: '#FF2F55',
  },
  Divider: {
    /** Hairlines and resting borders; the fill of a disabled input. */
    Standard: 'rgba(94, 97, 101, 0.3)',
    Background: '#191A1F',
    /** Progress and selection. */
    Brand: '#00C7B1',
    /** Focused borders. */
    Light: 'rgba(246, 247, 249, 0.4)',
    Error: '#FF2F55',
  },
  /** Dark to light. */
  Gray: {
    10: '#191A1F',
    20: '#323338',
    30: '#4C4D52',
    40: '#65666B',
    50: '#7F8085',
    60: '#98999E',
    70: '#B2B3B7',
    80: '#CBCCCF',
    90: '#E6E6E7',
  },
  State: {
    Red: '#FF2F55',
    /** Rejected or missing. */
    Orange: '#DA5000',
    Beije: '#FFDF8B',
    Green: '#00B147',
  },
  Brand: {
    /** Glow of bonus cards. Always "#" and six digits: callers append an alpha. */
    Turquoise: '#00C7B1',
    Yellow: '#FFD737',
    Purple: '#753BBD',
    Pink: '#B40091',
    Blue: '#00BBFF',
    Lime: '#BDEE00',
  },
  Other: {
    /** The expired identification level. */
    VeryDarkTurquoise: '#005047',
    /** The identification level under review. */
    BlueLight: '#254096',
    /** The denied identification level. */
    DarkRed: '#B41B1F',
  },
  Main: {
    /** Frame behind payment pages, rings of radio buttons. */
    White: '#F6F7F9',
    /** Shadows. */
    Black: '#0D0E0F',
  },
  /** Translucent overlays, keyed by percentage. */
  Opacity: {
    White: {
      10: 'rgba(246, 247, 249, 0.1)',
      /** Fills of fields and dropdowns. */
      20: 'rgba(246, 247, 249, 0.2)',
      /** Placeholder text. */
      40: 'rgba(246, 247, 249, 0.4)',
    },
    /** Dimming layers. */
    Blur: { 80: 'rgba(25, 26, 31, 0.8)' },
    Gray: 'rgba(94, 97, 101, 0.3)',
    /** Modal backdrops. */
    Black: { 70: 'rgba(0, 0, 0, 0.7)' },
    /** The big-win tint of the winners list. */
    Purple: 'rgba(97, 39, 169, 0.5)',
  },
  /** Plain white in every brand. */
  White: '#FFFFFF',
  Transparent: 'transparent',
  ToastBackground: '#27282B',
  Gradient: {
    /** Event cards of the top-events page, in style-sheet notation. */
    TopMatches: {
      start: '#002F29',
      end: '#191A1F',
      angle: '76deg',
      startPosition: '-6.75%',
      endPosition: '94.73%',
    },
    BonusSelectorSelected: { colors: ['#1B3B39', '#2D5F58'], angle: 90, useAngle: true },
    BonusSelector: { colors: ['#36424A', '#3B4C52'], angle: 90, useAngle: true },
    /** The rotating border of the withdrawal button; `background` fills its face. */
    WithdrawalButton: {
      colors: ['#00FFD9', '#00E5BF', 'rgba(0, 199, 177, 0.5)', '#143D3C', '#143D3C', '#00FFD9'],
      locations: [0, 0.12, 0.25, 0.4, 0.85, 1],
      background: '#143D3C',
    },
  },
  Splash: { backgroundColor: '#191A1F' },
  /** Deposit and withdrawal forms draw with these instead of the general tokens. */
  PaymentForm: {
    Header: '#F6F7F9',
    Background: '#323338',
    MethodBackground: '#191A1F',
    InputBackground: 'rgba(76, 77, 82, 1)',
    InputBorder: 'rgba(94, 97, 101, 0.3)',
    InputText: '#F6F7F9',
    InputPlaceholder: 'rgba(246, 247, 249, 0.4)',
    InputBackgroundDisabled: 'rgba(94, 97, 101, 0.3)',
    InputBorderDisabled: 'transparent',
    Text: '#F6F7F9',
    LimitText: '#CBCCCF',
    DepositButton: '#00C7B1',
    DepositButtonDisabled: 'rgba(94, 97, 101, 0.3)',
    DepositButtonDisabledText: '#FFFFFF',
    DepositButtonText: '#0D0E0F',
    DepositButtonLoadingText: '#FFFFFF',
    DepositButtonPressed: '#005047',
    DepositButtonPressedBorder: 'rgba(255, 215, 55, 0.5)',
    DropdownSearch: 'rgba(246, 247, 249, 0.2)',
    DropdownItem: '#4C4D52',
    DropdownItemBorder: 'rgba(94, 97, 101, 0.3)',
    DropdownItemText: '#F6F7F9',
    DropdownItemSelected: 'rgba(25, 26, 31, 0.4)',
    DropdownItemTextSelected: '#00C7B1',
    PresetsBorder: 'rgba(246, 247, 249, 1)',
    PresetsText: '#F6F7F9',
    PresetsTextSelected: 'rgba(13, 14, 15, 1)',
    PresetsPressedBorder: '#00C7B1',
    PresetsPressedContainer: 'rgba(0, 199, 177, 1)',
    PresetsButtonContainer: 'rgba(50, 51, 56, 1)',
    ManualInputBackground: 'rgba(94, 97, 101, 0.3)',
    ManualInputPlaceholder: 'rgba(246, 247, 249, 0.5)',
    ManualInputText: '#F6F7F9',
    ManualDescriptionText: '#CBCCCF',
    /** The fade above the submit area. */
    WithdrawalGradient: ['rgba(50, 51, 56, 0)', '#323338'],
    BonusBorderSelected: '#53D6B2',
    BonusArrow: '#5EEAC0',
    BonusTitleSelected: '#FFFFFF',
    BonusSecondarySelected: '#D5F5EA',
    BonusBorder: '#547677',
    BonusTitle: '#D5F5EA',
    BonusSecondary: '#9BB0AF',
  },
  ShowButtonShadow: false,
};
