import type {
  InvestmentCalendarResponse,
  ListInvestmentCalendarEventsPayload,
  ListInvestmentNewsPayload,
} from '~/api/types/securities';
import { listCompanyEvents, listGeneralMeetings, listNews } from '~/mocks/customer/companyNews';
import { listPlatformAccounts, listPlatformAgreements } from '~/mocks/customer/tradingPlatform';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';

type Agreements = { readonly agreements: readonly string[] };

export const listInvestmentNews: MakeReply = () =>
  replyFromRequest(
    ({ securityCombinedKey, startDateTime, endDateTime }: ListInvestmentNewsPayload) =>
      listNews(securityCombinedKey)
        .filter(({ createdDate }) => createdDate >= startDateTime && createdDate <= endDateTime)
        .map(({ newsCombinedKey, createdDate, header }) => ({
          newsCombinedKey,
          createdDate,
          header,
        })),
  );

export const getInvestmentNews: MakeReply = () =>
  replyFromRequest((_, request) => {
    const key = readFromUrl(request, 'INVESTMENT_NEWS_DETAILS', '[NEWS_COMBINED_KEY]');
    const news = listNews().find(({ newsCombinedKey }) => newsCombinedKey === key);
    if (!news) {
      throw { statusCode: 404, title: 'Nyheden findes ikke.' };
    }
    return news;
  });

export const listInvestmentCalendar: MakeReply = () =>
  replyFromRequest(
    ({
      securityCombinedKey,
      startDateTime,
      endDateTime,
    }: ListInvestmentCalendarEventsPayload): InvestmentCalendarResponse => ({
      startDateTime,
      endDateTime,
      events: listCompanyEvents(securityCombinedKey).filter(
        ({ beginDateTime }) => beginDateTime >= startDateTime && beginDateTime <= endDateTime,
      ),
    }),
  );

export const listMeetings: MakeReply = () =>
  replyFromRequest(({ agreements }: Agreements) => listGeneralMeetings(agreements));

export const listTradingPlatformAgreements: MakeReply = () =>
  replyFromRequest(({ agreements }: Agreements) => listPlatformAgreements(agreements));

export const listTradingPlatformAccounts: MakeReply = () => replyFromRequest(listPlatformAccounts);

let lastToken = 0;

export const getTradingPlatformToken: MakeReply = () =>
  replyFromRequest(() => {
    lastToken += 1;
    return { access_token: `demo-token-${lastToken}`, expires_in: 120 };
  });
