import { SegmentType } from '~/api/types/SegmentType';
import { SceneType } from '~/content/dataContext/SceneType';
import { BANK_HOST, PARTNER_HOST } from '~/mocks/dataContext/demoHosts';
import { AppLinkRootPath } from '~/ui/navigation5/links/AppLinkRootPath';

const eBoks = { redirectLink: 'eboksdk://logon', fallbackUrl: `${PARTNER_HOST}/e-boks/` };
const investmentApp = {
  redirectLink: 'velto://app',
  fallbackUrl: `${PARTNER_HOST}/velto-invest/`,
};

/** The rows of the menu, in their order. */
export const menuItemsMock = [
  { type: 'tarn', title: 'Profil', tarnMenuType: SceneType.USER_PROFILE },
  { type: 'tarn', title: 'Betalinger', tarnMenuType: SceneType.PAYMENT_OVERVIEW },
  { type: 'tarn', title: 'eFaktura', tarnMenuType: SceneType.EFAKTURA_MENU },
  { type: 'tarn', title: 'Mine kort', tarnMenuType: SceneType.PAYMENT_CARDS_OVERVIEW_SCENE },
  { type: 'tarn', title: 'Produkter og Services', tarnMenuType: SceneType.SERVICES },
  { type: 'tarn', title: 'Arkiv', tarnMenuType: SceneType.DOCUMENT_ARCHIVE },
  { type: 'tarn', title: 'Totalengagement', tarnMenuType: SceneType.TOTAL_ENGAGEMENT },
  { type: 'tarn', title: 'Indstillinger', tarnMenuType: SceneType.USER_SETTINGS },
  {
    type: 'external',
    title: 'Test - External Menu 1',
    items: [
      {
        type: 'external',
        title: 'Bliv kunde - SubMenu 1',
        contentType: 'SharedSession',
        url: `${BANK_HOST}/privat/bliv-kunde/`,
      },
      {
        type: 'external',
        title: 'Åbningstider - SubMenu 2',
        contentType: 'WebContent',
        url: `${BANK_HOST}/kontakt/find-afdeling-og-aabningstider/`,
      },
      {
        type: 'inAppLink',
        title: 'Check out the financial overview',
        segment: SegmentType.PRIVATE,
        path: AppLinkRootPath.FINANCIAL_OVERVIEW,
      },
    ],
  },
  {
    type: 'external',
    title: 'Erhverv - External Menu 2',
    contentType: 'WebContent',
    url: `${BANK_HOST}/erhverv/bliv-erhvervskunde/`,
  },
  { type: 'tarn', tarnMenuType: 'EBoks', ios: eBoks, android: eBoks },
  { type: 'tarn', tarnMenuType: 'PensionsInfo' },
  { type: 'tarn', tarnMenuType: 'VeltoInvest', ios: investmentApp, android: investmentApp },
];
