/** What differs between the eight countries: money, phone numbers, language and the switches of each operation. */
export type CountryCode = 'IN' | 'KE' | 'NG' | 'AU' | 'PL' | 'AR' | 'CO' | 'RS';
export type Language = 'en' | 'es' | 'pl' | 'ru' | 'sr';
type ContactMode = 'email' | 'phone' | 'emailOrPhone' | 'emailAndPhone';

export type Market = {
  iso: CountryCode;
  name: string;
  language: Language;
  locale: string;
  currency: string;
  /** One unit of the sandbox's own amounts (about a dollar) in this currency, rounded to pleasant numbers. */
  unit: number;
  dialCode: string;
  /** Each 9 is a digit, each hyphen a blank. */
  phoneMask: string;
  /** National number without its last digit, which counts the demo players. */
  examplePhone: string;
  city: string;
  firstNames: string[];
  lastNames: string[];
  registration: { type: 'password' | 'otp'; contactMode: ContactMode }[];
  login: ('password' | 'otp')[];
  codeOnRegistration: { email: boolean; phone: boolean };
  confirmBefore: { email: 'deposit' | 'withdrawal' | 'never'; phone: 'deposit' | 'withdrawal' | 'never' };
  messengerCodes: boolean;
  kyc: 'none' | 'beforeDeposit' | 'beforeWithdrawal';
  demoPlay: 'always' | 'unauth' | 'never';
  sportsbook: boolean;
  exchange: boolean;
  quickActions: boolean;
  /** Time-out, limits and self-limiting measures beside self-exclusion. */
  fullResponsibleGaming: boolean;
  bankAccountBeforeWithdrawal: boolean;
  personalDataBeforeDeposit: boolean;
};

const common = {
  registration: [{ type: 'password', contactMode: 'phone' }],
  login: ['password', 'otp'],
  codeOnRegistration: { email: false, phone: false },
  confirmBefore: { email: 'never', phone: 'withdrawal' },
  messengerCodes: false,
  kyc: 'beforeWithdrawal',
  demoPlay: 'always',
  sportsbook: true,
  exchange: false,
  quickActions: false,
  fullResponsibleGaming: false,
  bankAccountBeforeWithdrawal: false,
  personalDataBeforeDeposit: false,
} satisfies Partial<Market>;

export const MARKETS: Record<CountryCode, Market> = {
  IN: {
    ...common,
    iso: 'IN',
    name: 'India',
    language: 'en',
    locale: 'en-IN',
    currency: 'INR',
    unit: 100,
    dialCode: '+91',
    phoneMask: '99999-99999',
    examplePhone: '987654321',
    city: 'Pune',
    firstNames: ['Aarav', 'Diya', 'Kabir', 'Meera', 'Rohan', 'Tara'],
    lastNames: ['Kapoor', 'Menon', 'Rao', 'Sethi', 'Varma'],
    registration: [
      { type: 'password', contactMode: 'phone' },
      { type: 'otp', contactMode: 'phone' },
    ],
    codeOnRegistration: { email: false, phone: true },
    demoPlay: 'unauth',
    exchange: true,
    quickActions: true,
    bankAccountBeforeWithdrawal: true,
  },
  KE: {
    ...common,
    iso: 'KE',
    name: 'Kenya',
    language: 'en',
    locale: 'en-KE',
    currency: 'KES',
    unit: 100,
    dialCode: '+254',
    phoneMask: '9999-99999',
    examplePhone: '71234567',
    city: 'Nakuru',
    firstNames: ['Achieng', 'Baraka', 'Kamau', 'Njeri', 'Otieno', 'Wanjiru'],
    lastNames: ['Kiptoo', 'Mwangi', 'Ndung’u', 'Odhiambo', 'Wekesa'],
  },
  NG: {
    ...common,
    iso: 'NG',
    name: 'Nigeria',
    language: 'en',
    locale: 'en-NG',
    currency: 'NGN',
    unit: 1000,
    dialCode: '+234',
    phoneMask: '999-999-9999',
    examplePhone: '803123456',
    city: 'Ibadan',
    firstNames: ['Adaeze', 'Bola', 'Chidi', 'Emeka', 'Ngozi', 'Tunde'],
    lastNames: ['Adeyemi', 'Balogun', 'Eze', 'Nwosu', 'Okafor'],
    registration: [{ type: 'password', contactMode: 'emailOrPhone' }],
    demoPlay: 'never',
  },
  AU: {
    ...common,
    iso: 'AU',
    name: 'Australia',
    language: 'en',
    locale: 'en-AU',
    currency: 'AUD',
    unit: 2,
    dialCode: '+61',
    phoneMask: '9-9999-9999',
    examplePhone: '41234567',
    city: 'Geelong',
    firstNames: ['Archie', 'Isla', 'Jack', 'Matilda', 'Ruby', 'Will'],
    lastNames: ['Carter', 'Hughes', 'Marsh', 'Nolan', 'Walsh'],
    registration: [{ type: 'password', contactMode: 'email' }],
    login: ['password'],
    codeOnRegistration: { email: true, phone: false },
    confirmBefore: { email: 'deposit', phone: 'never' },
    sportsbook: false,
    fullResponsibleGaming: true,
    personalDataBeforeDeposit: true,
  },
  PL: {
    ...common,
    iso: 'PL',
    name: 'Polska',
    language: 'pl',
    locale: 'pl-PL',
    currency: 'PLN',
    unit: 5,
    dialCode: '+48',
    phoneMask: '999-999-999',
    examplePhone: '51234567',
    city: 'Gdynia',
    firstNames: ['Antoni', 'Hanna', 'Jakub', 'Maja', 'Oliwia', 'Szymon'],
    lastNames: ['Dąbrowski', 'Kowal', 'Lis', 'Nowicka', 'Zieliński'],
    registration: [{ type: 'password', contactMode: 'email' }],
    login: ['password', 'otp'],
    confirmBefore: { email: 'withdrawal', phone: 'never' },
    fullResponsibleGaming: true,
  },
  AR: {
    ...common,
    iso: 'AR',
    name: 'Argentina',
    language: 'es',
    locale: 'es-AR',
    currency: 'ARS',
    unit: 1000,
    dialCode: '+54',
    phoneMask: '99-9999-9999',
    examplePhone: '112345678',
    city: 'Rosario',
    firstNames: ['Camila', 'Joaquín', 'Lautaro', 'Martina', 'Sofía', 'Tomás'],
    lastNames: ['Acosta', 'Benítez', 'Ferreyra', 'Luna', 'Sosa'],
    registration: [{ type: 'password', contactMode: 'emailAndPhone' }],
  },
  CO: {
    ...common,
    iso: 'CO',
    name: 'Colombia',
    language: 'es',
    locale: 'es-CO',
    currency: 'COP',
    unit: 5000,
    dialCode: '+57',
    phoneMask: '999-999-9999',
    examplePhone: '300123456',
    city: 'Cali',
    firstNames: ['Andrés', 'Daniela', 'Juliana', 'Mateo', 'Salomé', 'Santiago'],
    lastNames: ['Cárdenas', 'Mejía', 'Ospina', 'Restrepo', 'Vargas'],
    registration: [
      { type: 'otp', contactMode: 'phone' },
      { type: 'password', contactMode: 'emailOrPhone' },
    ],
    login: ['otp', 'password'],
    codeOnRegistration: { email: true, phone: true },
    messengerCodes: true,
  },
  RS: {
    ...common,
    iso: 'RS',
    name: 'Srbija',
    language: 'sr',
    locale: 'sr-Latn-RS',
    currency: 'RSD',
    unit: 100,
    dialCode: '+381',
    phoneMask: '99-999-9999',
    examplePhone: '64123456',
    city: 'Novi Sad',
    firstNames: ['Jelena', 'Luka', 'Marko', 'Milica', 'Stefan', 'Teodora'],
    lastNames: ['Ilić', 'Jovanović', 'Kostić', 'Pavlović', 'Stojanović'],
    registration: [{ type: 'password', contactMode: 'email' }],
    codeOnRegistration: { email: true, phone: false },
    confirmBefore: { email: 'deposit', phone: 'never' },
    kyc: 'beforeDeposit',
    fullResponsibleGaming: true,
  },
};

export const isCountryCode = (text: string | null | undefined): text is CountryCode =>
  !!text && Object.hasOwn(MARKETS, text);

/** An amount in the sandbox's own units, as the country writes its money. */
export const formatUnits = ({ locale, currency, unit }: Market, units: number) =>
  new Intl.NumberFormat(locale, { style: 'currency', currency, maximumFractionDigits: 0 }).format(
    units * unit,
  );
