// Run by `npm run gaps`, which tells what it is for.
import { appendFileSync } from 'node:fs';
import { FlatList, SectionList } from 'react-native';
import { queryClient } from '~/api/provider/queryClient';
import type { DataContext } from '~/content/dataContext/DataContext';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockFO } from '~/mocks/dataContext/dataContextMockFO';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { createGappyBank, type GappyBank, NOTHING } from './createGappyBank';
import { createReport, type Report } from './createReport';
import {
  type DemoScenes,
  describeByLooks,
  findScenes,
  pressAll,
  startDemoScenes,
} from './startDemoScenes';
import { tryLogin } from './tryLogin';

const contents = {
  DK: dataContextMockDK,
  FO: dataContextMockFO,
  NO: dataContextMockNO,
  SE: dataContextMockSE,
};

const { GAPS_COUNTRY = 'DK', GAPS_FEATURE = '', GAPS_FILE = '' } = process.env;
const [share = 0, shares = 1] = (process.env.GAPS_SHARE ?? '0/1').split('/').map(Number);

const LOGIN = 'login';
/** Begins the lines that only count. */
const TRIED = 'tried';

/** The demo leaves out these steps of the login, and what the bank may know of other companies. */
const hiddenFeatures = [
  SitecoreFeatureFlagName.ONGOING_DUE_DILIGENCE,
  SitecoreFeatureFlagName.RELEASE_NOTES,
  SitecoreFeatureFlagName.TERMS,
  SitecoreFeatureFlagName.CONFIRM_USER_INFORMATION,
  SitecoreFeatureFlagName.EDIT_CUSTOMER_INFORMATION,
  SitecoreFeatureFlagName.DATA_LOADER_CARD,
  SitecoreFeatureFlagName.DATA_LOADER_LIFE_INSURANCE,
  SitecoreFeatureFlagName.DATA_LOADER_LOAN,
  SitecoreFeatureFlagName.DATA_LOADER_MORTGAGE,
  SitecoreFeatureFlagName.DATA_LOADER_OTHER_INSURANCE,
  SitecoreFeatureFlagName.DATA_LOADER_SECURITIES,
];

const withHiddenFeatures = (content: DataContext): DataContext => ({
  ...content,
  features: [
    ...hiddenFeatures.map((name) => ({ name, status: SitecoreFeatureFlagStatus.ENABLED })),
    ...content.features,
  ],
});

const getKey = ({ sceneType, payload }: SceneConfig) => `${sceneType} ${JSON.stringify(payload)}`;

/**
 * What breaks while a customer opens a scene, presses what it offers, and is led on. Scenes in `opened`
 * were opened with the same before.
 */
const findFaults = async (
  scenes: DemoScenes,
  report: Report,
  scene: SceneConfig,
  opened: Set<string>,
) => {
  const faults = new Map<string, string>();
  const look = (place: string) => {
    const news = scenes.getFaults().filter((fault) => report.isNew(fault) && !faults.has(fault));
    for (const fault of news) {
      faults.set(fault, place);
    }
    return news.length === 0;
  };
  await scenes.open(scene);
  look('');
  const next = new Map<string, SceneConfig>();
  const lookAgain = (name: string) => {
    look(`after a press on "${name}"`);
    for (const config of scenes.getRequestedScenes()) {
      next.set(getKey(config), config);
    }
  };
  await pressAll(scenes, scene, lookAgain, describeByLooks);
  for (const [key, config] of next) {
    if (!opened.has(key)) {
      await scenes.open(config);
      if (look(`in ${config.sceneType}`)) {
        opened.add(key);
      }
    }
  }
  scenes.close();
  return faults;
};

const tryReadingAnew = async (
  scenes: DemoScenes,
  report: Report,
  bank: GappyBank,
  scene: SceneConfig,
) => {
  await scenes.open(scene);
  const countTexts = () => scenes.listTexts().filter(Boolean).length;
  const countBefore = countTexts();
  const requests = [...bank.fields.keys()];
  for (const request of requests) {
    bank.silentAbout = request;
    await queryClient.refetchQueries({ type: 'active' });
    await scenes.settle();
    bank.silentAbout = undefined;
    const isEmptied = countTexts() < countBefore / 4;
    const fault =
      scenes.getFaults().find(report.isNew) ?? (isEmptied ? 'what was there is gone' : undefined);
    if (fault) {
      report.tell(`${scene.sceneType}: ${fault}, read anew in vain: ${request}`);
      await scenes.open(scene);
    }
  }
};

/** So many texts are more than a detail that may be missing. */
const SEVERAL = 5;

/** What couldn't be read must not be told as if there were none, nor left out without a word. */
const tryNotReading = async (
  scenes: DemoScenes,
  report: Report,
  bank: GappyBank,
  scene: SceneConfig,
) => {
  // Times pass, and are no news.
  const listWords = () =>
    new Set(
      scenes
        .listTexts()
        .filter((text) => /\p{L}/u.test(text))
        .map((text) => text.replaceAll(/\d/g, '#')),
    );
  await scenes.open(scene);
  const texts = listWords();
  for (const request of [...bank.fields.keys()]) {
    bank.silentAbout = request;
    await scenes.open(scene);
    bank.silentAbout = undefined;
    if (scenes.tellsError()) {
      continue;
    }
    const left = listWords();
    const news = [...left].filter((text) => !texts.has(text));
    const gone = [...texts].filter((text) => !left.has(text));
    if (news.length > 0) {
      bank.gaps = { request, of: [NOTHING] };
      await scenes.open(scene);
      bank.gaps = undefined;
      const empty = listWords();
      if (news.every((text) => empty.has(text))) {
        report.tell(`${scene.sceneType} says "${news[0]}", unread: ${request}`);
      }
    } else if (gone.length >= SEVERAL) {
      report.tell(`${scene.sceneType} says nothing of "${gone[0]}", unread: ${request}`);
    }
  }
};

/** What can be asked for only with its key is of no use without. */
const KEY = /(key|id|identifier)$/i;

const tryScene = async (
  scenes: DemoScenes,
  report: Report,
  bank: GappyBank,
  scene: SceneConfig,
) => {
  // What it loads at its first visit is there at the second.
  await scenes.open(scene);
  await scenes.open(scene);
  const requests = [...bank.fields].map(([request, fields]): [string, Map<string, unknown>] => [
    request,
    new Map([...fields].filter(([field]) => !KEY.test(field))),
  ]);
  const opened = new Set<string>();
  // Some scenes miss what the customer did before them.
  report.ignore(await findFaults(scenes, report, scene, opened));
  await tryReadingAnew(scenes, report, bank, scene);
  await tryNotReading(scenes, report, bank, scene);
  await report.tryAllGaps(scene.sceneType, requests, () =>
    findFaults(scenes, report, scene, opened),
  );
};

const features = GAPS_FEATURE.split(',').filter(Boolean);
const isChosen = (feature: string) => features.length === 0 || features.includes(feature);

const chosenTypes = features
  .filter((feature) => feature !== LOGIN)
  .flatMap((feature) => Object.values(require(`~/ui/scenes/${feature}/routes`)))
  .flatMap((routes) => Object.keys(routes as object));

beforeEach(() => {
  // Otherwise only the first rows are drawn.
  for (const list of [FlatList, SectionList]) {
    Object.assign(list, { defaultProps: { initialNumToRender: 500 } });
  }
  // A spy would keep all that it hears of.
  Object.assign(console, { debug: () => {}, error: () => {}, warn: () => {} });
  // The demo's bank takes its time for some answers.
  const { setTimeout } = globalThis;
  globalThis.setTimeout = ((callback: () => void, delay = 0) =>
    setTimeout(callback, delay > 900 && delay < 3000 ? 0 : delay)) as typeof setTimeout;
});

const LONGEST_RUN = 10_800_000;
const content = withHiddenFeatures(contents[GAPS_COUNTRY as keyof typeof contents]);

const prepare = () => {
  const bank = createGappyBank();
  const tell = (...parts: readonly string[]) =>
    appendFileSync(GAPS_FILE, `${parts.join('  ').replaceAll('\n', ' ')}\n`);
  return { bank, report: createReport(bank, tell) };
};

test(
  'the login',
  async () => {
    if (share === 0 && isChosen(LOGIN)) {
      const { bank, report } = prepare();
      await tryLogin(report, bank, content);
    }
  },
  LONGEST_RUN,
);

test(
  'the scenes',
  async () => {
    if (GAPS_FEATURE === LOGIN) {
      return;
    }
    jest.spyOn(Dialog, 'showModal').mockResolvedValue({ payload: {} } as never);
    URL.createObjectURL = () => 'blob:file';
    URL.revokeObjectURL = () => undefined;
    const { bank, report } = prepare();
    const scenes = await startDemoScenes(bank, content);
    const found = await findScenes(
      scenes,
      ({ sceneType }) => features.length === 0 || chosenTypes.includes(sceneType),
    );
    for (const scene of found.filter((_, index) => index % shares === share)) {
      await tryScene(scenes, report, bank, scene);
      report.tell(TRIED, scene.sceneType);
    }
  },
  LONGEST_RUN,
);
