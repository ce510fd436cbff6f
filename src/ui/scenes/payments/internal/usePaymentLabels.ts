import { useSelector } from 'react-redux';
import type { GiroSystemTypeSE } from '~/api/types/enums';
import type { RootState } from '~/app/store/rootReducer';
import type { DataContext } from '~/content/dataContext/DataContext';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import {
  paymentLabelSources,
  type SpeedOptionLabels,
  speedOptionLabelKeys,
} from '../shared/paymentLabelSources';

type KeysOfAll<Union> = Union extends unknown ? keyof Union : never;
type SourceKey = KeysOfAll<(typeof paymentLabelSources)[keyof typeof paymentLabelSources]>;

type LabelLists = {
  readonly swedishGiroSystemTypeConfig: {
    readonly options: readonly GiroSystemTypeSE[];
    readonly defaultType: GiroSystemTypeSE;
  };
  readonly foreignTransferPriorities: readonly LabelMapping[];
  readonly foreignCostTypes: readonly LabelMapping[];
  readonly foreignPaymentCodes: readonly LabelMapping[];
  readonly foreignClearingCodes: readonly LabelMapping[];
  readonly foreignCountries: readonly SelectOption<string>[];
  readonly signingBundleOperationStatusLabelMap: readonly LabelMapping[];
  readonly speedOptionLabels: SpeedOptionLabels;
};
export type PaymentLabels = LabelLists &
  Readonly<Record<Exclude<SourceKey, keyof LabelLists> | 'nextButtonTitle', string>>;

const collectLabels = (state: RootState) => {
  const modelOf = (sceneType: SceneType) =>
    dataContextSelector.sceneRenderingByType(state, sceneType).contextModel;
  const approveLabels = modelOf(SceneType.PAYMENT_APPROVE);
  const labels: Record<string, unknown> = {
    nextButtonTitle: dataContextSelector.generalLabels(state).nextButtonTitle,
    speedOptionLabels: Object.fromEntries(
      speedOptionLabelKeys.map((key) => [key, approveLabels[key]]),
    ),
  };
  for (const [sceneType, sources] of Object.entries(paymentLabelSources)) {
    const model = modelOf(sceneType as SceneType);
    for (const [key, source] of Object.entries(sources)) {
      labels[key] = model[source];
    }
  }
  return labels as PaymentLabels;
};

/** Dozens of panels read the same record: it is put together once for each content document. */
const collected = new WeakMap<DataContext, PaymentLabels>();

const paymentLabels = (state: RootState) => {
  const dataContext = dataContextSelector.dataContext(state);
  const labels = collected.get(dataContext) ?? collectLabels(state);
  collected.set(dataContext, labels);
  return labels;
};

/** All texts that payments show, whichever screen's texts hold them. */
export const usePaymentLabels = () => useSelector(paymentLabels);
