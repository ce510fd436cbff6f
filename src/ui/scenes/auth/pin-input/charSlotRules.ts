import { CharSlotStatus, PinInputStatus } from './pinInputStatus';

type Row = {
  index: number;
  values: readonly string[] | undefined;
  focus: boolean;
  status: PinInputStatus;
};

/** What one dot of the row shows. */
export const getCharSlotStatus = ({ index, values, focus, status }: Row): CharSlotStatus => {
  switch (status) {
    case PinInputStatus.RESET:
      return CharSlotStatus.RESET;
    case PinInputStatus.SUCCESS:
      return CharSlotStatus.SUCCESS;
    case PinInputStatus.HIDDEN:
      return CharSlotStatus.STANDBY;
    default:
  }
  if (values && index < values.length) {
    return CharSlotStatus.FULL;
  }
  return focus && index === values?.length ? CharSlotStatus.ACTIVE : CharSlotStatus.DEFAULT;
};

export type SlotMotion =
  | 'animateToDefault'
  | 'animateToActive'
  | 'animateToActiveNoRing'
  | 'animateToFull'
  | 'animateToStandby'
  | 'animateSuccess';

export type SlotTransition = {
  motions: readonly SlotMotion[];
  /** In milliseconds. */
  delay: number;
  /** The screen hears of its end. */
  reports?: boolean;
};

type Change = { from: CharSlotStatus; to: CharSlotStatus; index: number; totalCharSlots: number };

const STEP = 100;

/** How a dot gets from one status to the next; most go in a wave along the row. */
export const getSlotTransition = ({
  from,
  to,
  index,
  totalCharSlots,
}: Change): SlotTransition | undefined => {
  if (from === to) {
    return undefined;
  }
  const wave = index * STEP;
  switch (to) {
    case CharSlotStatus.DEFAULT:
      if (from === CharSlotStatus.STANDBY) {
        return { motions: ['animateToDefault'], delay: wave };
      }
      return from === CharSlotStatus.FULL || from === CharSlotStatus.ACTIVE
        ? { motions: ['animateToDefault'], delay: 0 }
        : undefined;
    case CharSlotStatus.SUCCESS:
      // From whatever state: the login waits for the report.
      return {
        motions:
          from === CharSlotStatus.FULL ? ['animateSuccess'] : ['animateToFull', 'animateSuccess'],
        delay: wave,
        reports: true,
      };
    case CharSlotStatus.ACTIVE:
      return { motions: ['animateToActive'], delay: 0 };
    case CharSlotStatus.FULL:
      return { motions: ['animateToFull'], delay: 0 };
    case CharSlotStatus.STANDBY:
      return { motions: ['animateToStandby'], delay: wave };
    case CharSlotStatus.RESET:
      return {
        motions: [index === 0 ? 'animateToActiveNoRing' : 'animateToDefault'],
        delay: (totalCharSlots - index) * STEP,
        reports: index === 1,
      };
    default:
      return undefined;
  }
};
