import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { useApi } from '~/api/provider/useApi';
import { Country } from '~/api/types/Country';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { useIntl } from '~/content/formatting/useIntl';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type RetrievePin, retrievePinAgain, retrievePinDK, retrievePinNO } from './retrievePin';

const PIN_LENGTH = 4;

const protocols: { readonly [Key in Country]?: RetrievePin } = {
  [Country.DK]: retrievePinAgain(retrievePinDK),
  [Country.FO]: retrievePinAgain(retrievePinDK),
  [Country.NO]: retrievePinAgain(retrievePinNO),
};

/**
 * The digits of a card's PIN, once they are there. They exist in the calling screen only: no cache
 * keeps them, and each opening asks the bank again.
 */
export const usePin = (cardCombinedKey: string) => {
  const api = useApi();
  const { publicKeyVersion, rsaPublicKey } = useSelector(dataContextSelector.api).services.rsa;
  const retrievePin = protocols[useIntl().country];
  const [pin, setPin] = useState<string>();
  const [error, setError] = useState<unknown>();
  useErrorHandler(error, NAVIGATE_BACK_ERROR_CONFIG);

  useEffect(() => {
    let isOpen = true;
    const retrieve = async () => {
      try {
        const answer = await retrievePin?.(api, cardCombinedKey, {
          publicKeyVersion,
          rsaPublicKey,
        });
        if (isOpen) {
          setPin(answer);
        }
      } catch (failure) {
        if (isOpen) {
          setError(failure);
        }
      }
    };
    void retrieve();
    return () => {
      isOpen = false;
    };
  }, [api, retrievePin, cardCombinedKey, publicKeyVersion, rsaPublicKey]);

  // Nothing is drawn in place of the scene.
  if (pin !== undefined && pin.length !== PIN_LENGTH) {
    throw new Error(`Expected the pin to have a length of ${PIN_LENGTH}`);
  }
  return { digits: pin?.split(''), isSupported: retrievePin !== undefined };
};
