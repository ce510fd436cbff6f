import '../../src/app/index';
import { AxiosError } from 'axios';
import { mockRoutes } from '../../src/mocks/backend/mockRoutes';
import { getAccounts } from '../../src/mocks/customer/accounts';
import { toSeed } from '../../src/mocks/customer/toSeed';
import { findUnseen } from './findUnseen';
import { watchTheScreen } from './watchTheScreen';

/**
 * The demo with a bank that now and then answers late, fails, or has forgotten the customer. The page
 * has `window.bank` from the command, which counts its presses there, and says when all is well.
 */
const { bank } = window;
bank.listAccounts = getAccounts;
const getScreen = watchTheScreen();

const wait = (milliseconds) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const loseConnection = (request) => {
  throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, request);
};

const moods = {
  late: async (answer, request) => {
    await wait(3000);
    return answer(request);
  },
  /** What is asked for later is answered earlier. */
  overtaken: async (answer, request, count) => {
    const result = await answer(request);
    await wait(1000 * (moodLength - (count % moodLength)));
    return result;
  },
  failing: () => [500, { title: 'Internal server error' }],
  forgetful: () => [401, { title: 'Unauthorized' }],
  unreachable: (_, request) => loseConnection(request),
  /** What was ordered is done, but nobody hears of it. */
  unheard: async (answer, request) => {
    await answer(request);
    return loseConnection(request);
  },
};
/** Mostly it only confuses the order: customers get further then. */
const moodNames = [...Object.keys(moods), ...Array(4).fill('overtaken')];
const moodyShare = 0.25;
/** As many requests of one kind meet the same mood, so that asking again doesn't always help. */
const moodLength = 5;

const asked = new Map();

/** The command puts it among the presses. */
const tell = (text) => console.debug(`bank: ${text}`);

const findMood = (name) => {
  const count = asked.get(name) ?? 0;
  asked.set(name, count + 1);
  const seed = toSeed(`${bank.seed} ${Math.floor(count / moodLength)} ${name}`);
  // The last digits of a seed follow the last letters: these are mixed.
  const value = (Math.imul(seed ^ (seed >>> 15), 0x2c1b3c6d) >>> 8) / 2 ** 24;
  if (bank.isCalm || value >= moodyShare) {
    return undefined;
  }
  const mood = moodNames[Math.floor((value / moodyShare) * moodNames.length)];
  tell(`${mood} at ${name}`);
  return (answer, request) => moods[mood](answer, request, count);
};

const isOrder = (method, name) =>
  method !== 'GET' &&
  !/^(ACCOUNTS|LIST|GET|SEARCH|QUERY|VALIDATE|CHECK|CALCULATE|CONVERT)|COUNT$/.test(name);

/** Or changes who pays what, from where to where. */
const movesMoney = (name) =>
  /DRAFTS|TRANSFER|PAYMENT|GIRO|BS_|RECURRING|TRADE|CUSTODY|SECURITY/.test(name);

/** What is signed is done by the time the app asks for the receipt. */
const isSigned = (name) => name.endsWith('BUNDLE_RECEIPT');

const orders = [];

/** Who writes to the bank may say the same again before the first message has arrived. */
const isWrittenAnew = (name) => name === 'CREATE_MESSAGE';

/** After a 401 the client renews the token and sends the order again, as it should. */
const isRepeated = (earlier, { name, url, body, press }) =>
  earlier.name === name &&
  earlier.url === url &&
  earlier.body === body &&
  (earlier.press === press || !(earlier.isAnswered || isWrittenAnew(name))) &&
  earlier.status !== 401;

const makeMoody = ([method, target, makeReply, options]) => {
  const name = String(target);
  const makeMoodyReply = (delay) => {
    const reply = makeReply(delay);
    const answer = typeof reply === 'number' ? () => [reply] : reply;
    const answerInMood = async (request) => {
      const mood = findMood(name);
      return mood ? mood(answer, request) : answer(request);
    };
    return async (request) => {
      if (isSigned(name)) {
        bank.outcome = 'signed, but not confirmed';
        const result = await answerInMood(request);
        if (result[0] < 400) {
          bank.outcome = 'done';
        }
        return result;
      }
      if (!isOrder(method, name)) {
        return answerInMood(request);
      }
      bank.outcome = 'refused';
      const order = { name, url: request.url, body: request.data, press: bank.press };
      if (orders.some((earlier) => isRepeated(earlier, order))) {
        console.error(`ordered twice: ${name} ${order.body}`);
      }
      orders.push(order);
      const unseen = movesMoney(name) ? findUnseen(request.data, getScreen()) : [];
      if (unseen.length > 0) {
        console.error(`not on the screen: ${unseen} of ${name}, but ${getScreen().join(' | ')}`);
      }
      const result = await answerInMood(request).finally(() => {
        order.isAnswered = true;
      });
      order.status = result[0];
      if (order.status < 400) {
        bank.outcome = 'done';
      }
      tell(`${order.status} for ${name}`);
      return result;
    };
  };
  return [method, target, makeMoodyReply, options];
};

mockRoutes.splice(0, mockRoutes.length, ...mockRoutes.map(makeMoody));
