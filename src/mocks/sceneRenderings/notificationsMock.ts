import { firstCharUpper } from '~/base/helpers/values';
import type { SitecoreNotification } from '~/content/dataContext/SceneRendering';
import { BANK_HOST } from '~/mocks/dataContext/demoHosts';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';
import { AppLinkRootPath } from '~/ui/navigation5/links/AppLinkRootPath';

const articles = [
  {
    headline: 'nethandlen vokser',
    bodytext: 'vi handler mere på nettet end nogensinde. Læs vores guide til at handle sikkert.',
    link: `${BANK_HOST}/nyheder/sikker-nethandel/`,
  },
  {
    headline: 'markedskommentar for kvartalet',
    bodytext: 'læs, hvad der flyttede markederne, og hvad fondene venter af resten af året.',
    link: `${BANK_HOST}/nyheder/markedskommentar/`,
  },
  {
    headline: 'når handlen med fonde er suspenderet',
    bodytext: 'hvad betyder det for dig, når handlen med en investeringsforening er sat på pause?',
    link: `${BANK_HOST}/nyheder/suspenderede-fonde/`,
  },
  {
    headline: 'er du godt forsikret?',
    bodytext: 'få styr på, hvilke forsikringer du har brug for, og hvilke du kan undvære.',
    link: `${BANK_HOST}/nyheder/forsikring/`,
  },
  {
    headline: 'sabbatår efter studierne',
    bodytext: 'sådan sparer du op til rejsen og holder styr på pengene undervejs.',
    link: `${BANK_HOST}/nyheder/sabbataar/`,
  },
  {
    headline: 'forbrugerbeskyttelse ved investering',
    bodytext: 'kend dine rettigheder, før du investerer.',
    link: `${BANK_HOST}/nyheder/investorbeskyttelse/`,
  },
] as const;

const transferLimit = {
  headline: 'beløbsgrænse',
  bodytext: 'prøv vores nye funktion, og sæt din egen beløbsgrænse for overførsler.',
  inAppUrl: AppLinkRootPath.PAYMENT_LIMIT,
};

const faker = createFakerInstance(42);

const createNotification = ({ headline, bodytext }: { headline: string; bodytext: string }) => ({
  id: faker.uuid(),
  headline: firstCharUpper(headline),
  bodytext: firstCharUpper(bodytext),
  created: 'Wed Nov 04 2020',
  image: faker.coin() ? getDemoFileAddress('picture.png') : undefined,
  accessibilityLabelImageAltText: 'image alt text',
});

const createArticle = (article: (typeof articles)[number]): SitecoreNotification => ({
  ...createNotification(article),
  type: 'article',
  link: article.link,
});

/** The same list each time the app starts. */
export const notificationsMock: SitecoreNotification[] = faker.shuffle([
  {
    ...createNotification(transferLimit),
    type: 'inAppNavigation',
    inAppUrl: transferLimit.inAppUrl,
  },
  ...faker.pickSome(articles, 4).map(createArticle),
]);
