import type { Gap, GappyBank } from './createGappyBank';

/** So many gaps are there at once, until the app can't stand it. */
const GROUP = 12;
/** What most scenes ask for is tried field by field only in the first of them. */
const THOROUGH_TRIES = 4;

const listGaps = (fields: ReadonlyMap<string, unknown>) =>
  [...fields].flatMap(([field, content]): Gap[] => {
    if (content === null) {
      return [];
    }
    const isFilled = Array.isArray(content) ? content.length > 0 : typeof content === 'string';
    const empty: Gap = [field, Array.isArray(content) ? [] : ''];
    return isFilled && content !== '' ? [[field, null], empty] : [[field, null]];
  });

const cut = (gaps: readonly Gap[], size: number) =>
  Array.from({ length: Math.ceil(gaps.length / size) }, (_, index) =>
    gaps.slice(index * size, (index + 1) * size),
  );

/** Groups of fields, none of which is part of another one in its group. */
const listGroups = (fields: ReadonlyMap<string, unknown>, isThorough: boolean) => {
  const names = [...fields.keys()];
  const isWhole = ([field]: Gap) => names.some((name) => name.startsWith(`${field}.`));
  const getDepth = ([field]: Gap) => field.split('.').length;
  const isMissing = ([, content]: Gap) => content === null;
  const gaps = listGaps(fields);
  const wholes = gaps.filter(isWhole);
  const depths = [...new Set(wholes.map(getDepth))];
  const parts = gaps.filter((gap) => !isWhole(gap));
  return [
    ...depths.flatMap((depth) =>
      cut(
        wholes.filter((gap) => getDepth(gap) === depth && isMissing(gap)),
        isThorough ? 1 : wholes.length,
      ),
    ),
    ...[parts.filter(isMissing), gaps.filter((gap) => !isMissing(gap))].flatMap((group) =>
      cut(group, isThorough ? GROUP : gaps.length),
    ),
  ];
};

/** What broke, and where. */
export type Faults = ReadonlyMap<string, string>;

/** Tells of each fault once, with the first gap that has caused it. */
export const createReport = (bank: GappyBank, tell: (...parts: readonly string[]) => void) => {
  const known = new Set<string>();
  const countTries = new Map<string, number>();

  const tryGaps = async (
    place: string,
    request: string,
    gaps: readonly Gap[],
    findFaults: () => Promise<Faults>,
  ): Promise<void> => {
    bank.gaps = { request, of: gaps };
    const faults = await findFaults();
    bank.gaps = undefined;
    if (faults.size > 0 && gaps.length > 1) {
      const knownBefore = known.size;
      const half = Math.ceil(gaps.length / 2);
      await tryGaps(place, request, gaps.slice(0, half), findFaults);
      await tryGaps(place, request, gaps.slice(half), findFaults);
      if (known.size > knownBefore) {
        return;
      }
    }
    // Several, if only together they are too many.
    const cause = gaps.map(([field, content]) => `${field} is ${JSON.stringify(content)}`);
    for (const [fault, detail] of faults) {
      if (!known.has(fault)) {
        known.add(fault);
        tell(place, request, cause.join(', '), detail, fault);
      }
    }
  };

  return {
    tell,
    isNew: (fault: string) => !known.has(fault),
    /** There without a gap, too. */
    ignore: (faults: Faults) => {
      for (const fault of faults.keys()) {
        known.add(fault);
      }
    },
    tryAllGaps: async (
      place: string,
      requests: Iterable<[string, ReadonlyMap<string, unknown>]>,
      findFaults: () => Promise<Faults>,
    ) => {
      for (const [request, fields] of requests) {
        const tries = countTries.get(request) ?? 0;
        countTries.set(request, tries + 1);
        for (const gaps of listGroups(fields, tries < THOROUGH_TRIES)) {
          await tryGaps(place, request, gaps, findFaults);
        }
      }
    },
  };
};

export type Report = ReturnType<typeof createReport>;
