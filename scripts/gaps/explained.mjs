/** What `npm run gaps` finds and nobody can mend: lines as it writes them, and why. */
export const explained = [
  {
    is: /^Login {2}the content {2}(api|locale|scenes)\b/,
    because: 'without these, the app knows neither the bank nor its language, and can only say so',
  },
  {
    is: /^Login .*\/roles-v3 .*NonCustomer$/,
    because: 'who has no role at all is no customer of the bank',
  },
  {
    is: /(documentBase64|eInvoiceNoUrl) is null/,
    because: 'a document that does not come can only be reported',
  },
  {
    is: /^GetPaymentCardPinScene .*encryptedPin is (null|"")/,
    because: 'so can a PIN that does not come',
  },
  {
    is: /unread: .*\/service-agreements\/self$/,
    because: 'the login has read them before, and what it has read stays when it fails later',
  },
  {
    is: /^AccountActivityDetailsScene .*commonData is null/,
    because: 'a booking without its amount, date and text can only be reported, too',
  },
  {
    is: /^AccountScene .*unread: .*\/reservations\/list$/,
    because: 'the bookings are shown without the reserved amounts above them',
  },
  {
    is: /^AccountDetailsScene .*unread: .*\/card\/list$/,
    because: 'the details of an account are whole without the cards that belong to it',
  },
  {
    is: /^FinancialOverviewScene .*unread: .*loans/,
    because: 'a lender that does not answer has no section beside those of the others',
  },
  {
    is: /^TinkProviderConsentScene .*unread: .*\/consents$/,
    because: 'the text for a consent that is not there says to try again later',
  },
  {
    is: /^SelectCurrencyScene says .*unread: .*\/currency\/list$/,
    because: 'the converter that leads there has read them before, and those used last are listed',
  },
];
