// Run by `npm run gaps`, which tells what it is for.
import { appendFileSync } from 'node:fs';
import { queryClient } from '~/api/provider/queryClient';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { dataContextMockFO } from '~/mocks/dataContext/dataContextMockFO';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { createGappyBank, type Gap, type GappyBank } from './createGappyBank';
import {
  type DemoScenes,
  describeByLooks,
  findScenes,
  pressAll,
  startDemoScenes,
} from './startDemoScenes';

const contents = {
  DK: dataContextMockDK,
  FO: dataContextMockFO,
  NO: dataContextMockNO,
  SE: dataContextMockSE,
};

const { GAPS_COUNTRY = 'DK', GAPS_SCENES = '', GAPS_FILE = '' } = process.env;

const tell = (...parts: readonly string[]) => appendFileSync(GAPS_FILE, `${parts.join('  ')}\n`);

/** So many gaps are there at once, until a scene can't stand it. */
const GROUP = 10;

/** Each is told once, with the first scene that has it; none that is there without a gap, too. */
const toldFaults = new Set<string>();

const getKey = ({ sceneType, payload }: SceneConfig) => `${sceneType} ${JSON.stringify(payload)}`;

/**
 * What breaks while a customer opens a scene, presses what it offers, and is led on. Scenes in `opened`
 * were opened with the same before.
 */
const findFaults = async (scenes: DemoScenes, scene: SceneConfig, opened: Set<string>) => {
  const faults = new Map<string, string>();
  const look = (place: string) => {
    const news = scenes.getFaults().filter((fault) => !toldFaults.has(fault) && !faults.has(fault));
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

const tryReadingAnew = async (scenes: DemoScenes, bank: GappyBank, scene: SceneConfig) => {
  await scenes.open(scene);
  const { length } = scenes.getText();
  const requests = [...bank.fields.keys()];
  for (const request of requests) {
    bank.silentAbout = request;
    await queryClient.refetchQueries({ type: 'active' });
    await scenes.settle();
    bank.silentAbout = undefined;
    const isEmptied = scenes.getText().length < length / 4;
    const fault =
      scenes.getFaults().find((other) => !toldFaults.has(other)) ??
      (isEmptied ? 'what was there is gone' : undefined);
    if (fault) {
      tell(scene.sceneType, request, 'fails when it is read anew:', fault);
      await scenes.open(scene);
    }
  }
};

/** What can be asked for only with its key is of no use without. */
const KEY = /(key|id)$/i;

/** Groups of fields, none of which is part of another one in its group. */
const listGroups = (fields: ReadonlyMap<string, unknown>): Gap[][] => {
  const gaps = [...fields].flatMap(([field, content]): Gap[] => {
    if (content === null || KEY.test(field)) {
      return [];
    }
    const missing: Gap = [field, null];
    if (Array.isArray(content) && content.length > 0) {
      return [missing, [field, []]];
    }
    return content && typeof content === 'string' ? [missing, [field, '']] : [missing];
  });
  const names = [...fields.keys()];
  const isWhole = ([field]: Gap) => names.some((name) => name.startsWith(`${field}.`));
  const isEmpty = ([, content]: Gap) => content !== null;
  const single = gaps.filter((gap) => !isWhole(gap));
  const groups = [single.filter((gap) => !isEmpty(gap)), single.filter(isEmpty)].flatMap((all) =>
    Array.from({ length: Math.ceil(all.length / GROUP) }, (_, index) =>
      all.slice(index * GROUP, (index + 1) * GROUP),
    ),
  );
  return [...gaps.filter(isWhole).map((gap) => [gap]), ...groups];
};

const tryScene = async (scenes: DemoScenes, bank: GappyBank, scene: SceneConfig) => {
  // What it loads at its first visit is there at the second.
  await scenes.open(scene);
  await scenes.open(scene);
  const requests = [...bank.fields];
  const opened = new Set<string>();
  // Some scenes miss what the customer did before them.
  for (const fault of (await findFaults(scenes, scene, opened)).keys()) {
    toldFaults.add(fault);
  }
  await tryReadingAnew(scenes, bank, scene);

  const tryGaps = async (request: string, gaps: readonly Gap[]): Promise<void> => {
    bank.gaps = { request, of: gaps };
    const faults = await findFaults(scenes, scene, opened);
    bank.gaps = undefined;
    if (faults.size > 0 && gaps.length > 1) {
      const toldBefore = toldFaults.size;
      const half = Math.ceil(gaps.length / 2);
      await tryGaps(request, gaps.slice(0, half));
      await tryGaps(request, gaps.slice(half));
      if (toldFaults.size > toldBefore) {
        return;
      }
    }
    // Several, if only together they are too many.
    const cause = gaps.map(([field, content]) => `${field} is ${JSON.stringify(content)}`);
    for (const [fault, place] of faults) {
      if (!toldFaults.has(fault)) {
        toldFaults.add(fault);
        tell(scene.sceneType, request, cause.join(', '), place, fault);
      }
    }
  };
  for (const [request, fields] of requests) {
    for (const gaps of listGroups(fields)) {
      await tryGaps(request, gaps);
    }
  }
};

test('the scenes of the demo, with gaps in what the bank answers', async () => {
  // A spy would keep all that it hears of.
  Object.assign(console, { debug: () => {}, error: () => {}, warn: () => {} });
  jest.spyOn(Dialog, 'showModal').mockResolvedValue({ payload: {} } as never);
  URL.createObjectURL = () => 'blob:file';
  URL.revokeObjectURL = () => undefined;
  // The demo's bank takes its time for some answers.
  const { setTimeout } = globalThis;
  globalThis.setTimeout = ((callback: () => void, delay = 0) =>
    setTimeout(callback, delay > 900 && delay < 3000 ? 0 : delay)) as typeof setTimeout;

  const bank = createGappyBank();
  const scenes = await startDemoScenes(bank, contents[GAPS_COUNTRY as keyof typeof contents]);
  const found = await findScenes(scenes);
  const chosen = found.filter(({ sceneType }) => new RegExp(GAPS_SCENES).test(sceneType));
  for (const scene of chosen) {
    await tryScene(scenes, bank, scene);
  }
  tell(`${chosen.length} of ${found.length} scenes were tried.`);
}, 10_800_000);
