import builds from '../../src/shared/config/builds.json';
import type { Context } from '../context';
import type { Resolvers } from '../endpoint';
import type { AppConfigV2, Query } from '../generated/federated';
import type { Market } from '../markets';
import { textsOf } from '../texts';

const otpRules = ({ codeOnRegistration, confirmBefore, messengerCodes }: Market) => {
  const rules = (contact: 'email' | 'phone') => ({
    registration: codeOnRegistration[contact],
    deposit: confirmBefore[contact] === 'deposit',
    withdrawal: confirmBefore[contact] !== 'never',
    allowed: true,
  });
  return {
    email: rules('email'),
    phone: { ...rules('phone'), messengerFlow: messengerCodes },
    logic: 'any',
  };
};

/** The help desk's snippet, as it stands in a web page. Its window is a page of the sandbox. */
const supportSnippet = ({ page }: Context) =>
  `<script src="${page('/support/widget.js')}" data-host="sandbox" async></script>`;

function updates({ brand, holds, address }: Context): Pick<AppConfigV2, 'appUpdates' | 'otaUpdates'> {
  const forceUpdate = holds('update-mandatory');
  const forceScript = holds('update-script-forced');
  return {
    appUpdates:
      forceUpdate || holds('update-optional')
        ? Object.values(builds).map(({ applicationId }) => ({
            applicationId,
            minVersion: '99.0.0',
            linkToUpdate: address('/downloads/app.apk'),
            forceUpdate,
          }))
        : [],
    otaUpdates:
      forceScript || holds('update-script')
        ? [
            {
              nativeVersion: '1.0.0',
              buildNumber: 999,
              forceUpdate: forceScript,
              androidBundle: { url: address(`/downloads/${brand}/android/1.0.0/999.zip`) },
              iosBundle: { url: address(`/downloads/${brand}/ios/1.0.0/999.zip`) },
            },
          ]
        : [],
  };
}

function appConfig(context: Context): AppConfigV2 {
  const { brand, market, holds, address } = context;
  const texts = textsOf(context);
  return {
    quickActionMenu: market.quickActions,
    sportsbook: market.sportsbook,
    topEvents: market.sportsbook,
    ziveExchange: market.exchange,
    demoAvailability: market.demoPlay,
    politicallyExposedPerson: market.iso === 'RS',
    registrationAgreements: JSON.stringify([
      { id: 'terms', enabled: true, defaultState: false, required: true, text: texts.registration.terms },
      { id: 'news', enabled: true, defaultState: true, required: false, text: texts.registration.news },
    ]),
    gameProxyUrl: context.page('', {}, 'games').replace(/\?.*/, ''),
    responsibleGaming: {
      depositLimits: market.fullResponsibleGaming,
      timeOut: market.fullResponsibleGaming,
      selfExclusion: true,
      showSelfExclusionTerms: true,
      selfExclusionTerms: texts.selfExclusion.terms,
      consentCheckboxText: texts.selfExclusion.consent,
      selfLimitingMeasures: market.fullResponsibleGaming,
    },
    otpConfiguration: otpRules(market),
    analytics: { baselines: null },
    zendeskId: null,
    zendeskScript: supportSnippet(context),
    kycConfiguration: market.kyc,
    requireBankAccountVerificationBeforeWithdrawal: market.bankAccountBeforeWithdrawal,
    depositConfiguration: { requirePersonalInformationBeforeDeposit: market.personalDataBeforeDeposit },
    viberNotificationsEnabled: market.iso === 'RS',
    country: {
      name: market.name,
      iso: market.iso,
      code: market.dialCode,
      mask: market.phoneMask,
      currency: market.currency,
    },
    authConfiguration: {
      registrationAvailableTypes: market.registration,
      registrationModalTitle: null,
      registrationActionButtonTitle: null,
      loginAvailableTypes: market.login,
      loginModalTitle: null,
      loginActionButtonTitle: null,
      passwordPolicy: {
        minPasswordLength: 8,
        maxPasswordLength: 24,
        requireAnyLetter: true,
        requireUppercaseLetter: market.fullResponsibleGaming,
        requireLowercaseLetter: false,
        requireNumber: true,
        requireSpecialCharacter: false,
      },
      registrationMobileRedirectLink: '/deposit',
      registrationRedirectDelaySeconds: 2,
    },
    zovoroz: { zovorozId: 'demo-licence' },
    registrationBanner: {
      enabled: true,
      title: texts.registration.title,
      subtitle: texts.registration.subtitle,
      text: texts.registration.text,
      image: { url: address(`/pictures/motif/gift.png?w=140`) },
    },
    icons: { icon: null, header: { url: address(`/pictures/logo/${brand}.svg`) } },
    recaptchaConfiguration: {
      enabled: holds('bot-check') || holds('bot-check-refused'),
      siteKey: 'sandbox-site-key',
    },
    appCheckConfiguration: {
      mode: holds('attestation') ? 'enabled' : holds('attestation-observe') ? 'observe' : 'off',
    },
    ...updates(context),
  };
}

export const appConfigQueries = {
  getAppConfig: (_args, context) => ({ success: true, data: appConfig(context) }),
} satisfies Partial<Resolvers<Query>>;
