import { TinkMarket } from '~/api/types/tink';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

type LabelKey =
  | 'tinkMarketOptionLabelDenmark'
  | 'tinkMarketOptionLabelNorway'
  | 'tinkMarketOptionLabelSweden'
  | 'tinkMarketOptionLabelFaroe';

export const useTinkMarketOptions = () => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.PSD2_SIGNUP_BANK_LIST);
  return [
    { label: labels.tinkMarketOptionLabelDenmark, value: TinkMarket.DK },
    { label: labels.tinkMarketOptionLabelNorway, value: TinkMarket.NO },
    { label: labels.tinkMarketOptionLabelSweden, value: TinkMarket.SE },
    { label: labels.tinkMarketOptionLabelFaroe, value: TinkMarket.FO },
  ];
};
