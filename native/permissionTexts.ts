type Texts = Record<
  | 'NSCameraUsageDescription'
  | 'NSMicrophoneUsageDescription'
  | 'NSPhotoLibraryAddUsageDescription'
  | 'NSPhotoLibraryUsageDescription'
  | 'NSUserTrackingUsageDescription',
  string
>;

/** Texts of the permission dialogs on iOS. */
export const PERMISSION_TEXTS: Texts = {
  NSCameraUsageDescription: 'The camera takes pictures of your documents when you verify your identity.',
  NSMicrophoneUsageDescription: 'The microphone is used when a check of your identity asks you to speak.',
  NSPhotoLibraryAddUsageDescription: 'Payment codes are saved to your pictures when you ask for it.',
  NSPhotoLibraryUsageDescription: 'Pictures that you choose are sent to support, or prove who you are.',
  NSUserTrackingUsageDescription: 'This tells us which advertisement brought you here.',
};

const serbian: Texts = {
  NSCameraUsageDescription: 'Kamera snima vaša dokumenta kada potvrđujete svoj identitet.',
  NSMicrophoneUsageDescription: 'Mikrofon se koristi kada provera identiteta traži da nešto izgovorite.',
  NSPhotoLibraryAddUsageDescription: 'Kodovi za plaćanje čuvaju se među vašim slikama kada to zatražite.',
  NSPhotoLibraryUsageDescription: 'Slike koje izaberete šalju se podršci ili potvrđuju vaš identitet.',
  NSUserTrackingUsageDescription: 'Tako saznajemo koji vas je oglas doveo ovde.',
};

/** The same in the application's other languages, by those of the phone. */
export const TRANSLATED_PERMISSION_TEXTS: Record<string, Texts> = {
  es: {
    NSCameraUsageDescription: 'La cámara toma fotos de tus documentos cuando verificas tu identidad.',
    NSMicrophoneUsageDescription: 'El micrófono se usa cuando una verificación de identidad te pide hablar.',
    NSPhotoLibraryAddUsageDescription: 'Los códigos de pago se guardan en tus fotos cuando lo pides.',
    NSPhotoLibraryUsageDescription: 'Las fotos que eliges se envían a soporte o demuestran quién eres.',
    NSUserTrackingUsageDescription: 'Así sabemos qué anuncio te trajo hasta aquí.',
  },
  pl: {
    NSCameraUsageDescription: 'Aparat robi zdjęcia dokumentów, gdy potwierdzasz swoją tożsamość.',
    NSMicrophoneUsageDescription: 'Mikrofon jest używany, gdy weryfikacja tożsamości wymaga wypowiedzi.',
    NSPhotoLibraryAddUsageDescription: 'Kody płatności są zapisywane w Twoich zdjęciach, gdy o to poprosisz.',
    NSPhotoLibraryUsageDescription:
      'Wybrane przez Ciebie zdjęcia trafiają do pomocy technicznej lub potwierdzają Twoją tożsamość.',
    NSUserTrackingUsageDescription: 'Dzięki temu wiemy, która reklama Cię tu przyprowadziła.',
  },
  ru: {
    NSCameraUsageDescription: 'Камера снимает ваши документы, когда вы подтверждаете личность.',
    NSMicrophoneUsageDescription: 'Микрофон нужен, когда при проверке личности просят что-то сказать.',
    NSPhotoLibraryAddUsageDescription:
      'Платёжные коды сохраняются среди ваших фото, когда вы об этом просите.',
    NSPhotoLibraryUsageDescription:
      'Выбранные вами фото отправляются в поддержку или подтверждают вашу личность.',
    NSUserTrackingUsageDescription: 'Так мы узнаём, какая реклама привела вас сюда.',
  },
  // Phones may be set to either script; the application has one.
  sr: serbian,
  'sr-Latn': serbian,
};
