type Purpose = 'Analytics' | 'AppFunctionality' | 'ThirdPartyAdvertising';

const PLAYER: Purpose[] = ['AppFunctionality'];
const REPORTS: Purpose[] = ['Analytics'];

/** What the application collects and for what, by the names of Apple's privacy manifest. */
const COLLECTED: Record<string, Purpose[]> = {
  Name: PLAYER,
  EmailAddress: PLAYER,
  PhoneNumber: PLAYER,
  PhysicalAddress: PLAYER,
  PaymentInfo: PLAYER,
  PurchaseHistory: PLAYER,
  CustomerSupport: PLAYER,
  // Documents and faces that prove who a player is, and the date of his birth.
  PhotosorVideos: PLAYER,
  AudioData: PLAYER,
  OtherDataTypes: PLAYER,
  UserID: ['AppFunctionality', 'Analytics'],
  ProductInteraction: ['Analytics'],
  DeviceID: ['AppFunctionality', 'Analytics', 'ThirdPartyAdvertising'],
  CrashData: REPORTS,
  PerformanceData: REPORTS,
};

export const collectedData = Object.entries(COLLECTED).map(([type, purposes]) => ({
  NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
  // Error reports don't identify the player.
  NSPrivacyCollectedDataTypeLinked: purposes !== REPORTS,
  NSPrivacyCollectedDataTypeTracking: purposes.includes('ThirdPartyAdvertising'),
  NSPrivacyCollectedDataTypePurposes: purposes.map(
    (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
  ),
}));
