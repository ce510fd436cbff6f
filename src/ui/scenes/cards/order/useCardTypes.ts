import { useState } from 'react';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { getCardTypesForAccountQueryOptions } from '~/api/queries/cards/cardOrderQueries';
import type { TarnAccount } from '~/api/types/accounts';
import type { CardTypeForAccount } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { noCard } from './OrderCardForm';

const ACTIVITY_ID = SceneType.ORDER_CARD;

type Offer = { account: TarnAccount; cardsTypes: readonly CardTypeForAccount[] };

/** What the chosen account can have. The chosen card stays while the next account offers it, too. */
export const useCardTypes = () => {
  const api = useApi();
  const { getValue, setValue } = useFormValues();
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const dispatchError = useDispatchError();
  const [offer, setOffer] = useState<Offer>();

  const isStillOffered = (cardsTypes: readonly CardTypeForAccount[]) =>
    cardsTypes.some(
      ({ cardTypeId, paymentRemarkRequired }) =>
        cardTypeId === getValue('cardTypeId') &&
        paymentRemarkRequired === getValue('paymentRemarkRequired'),
    );

  const loadCardTypes = async (account: TarnAccount) => {
    void startGlobalActivity(ACTIVITY_ID, {
      backgroundColor: colorScheme.mutedColors.mute1.bg.color,
    });
    try {
      const answer = await queryClient.fetchQuery(
        getCardTypesForAccountQueryOptions(api, { accountCombinedKey: account.accountCombinedKey }),
      );
      const cardsTypes = answer.cardsTypes ?? [];
      setOffer({ account, cardsTypes });
      if (getValue('cardTypeId') && !isStillOffered(cardsTypes)) {
        for (const [name, value] of Object.entries(noCard)) {
          setValue(name, value);
        }
      }
    } catch (error) {
      setValue('account', offer?.account);
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    } finally {
      void stopGlobalActivity(ACTIVITY_ID);
    }
  };

  return { cardsTypes: offer?.cardsTypes, loadCardTypes };
};
