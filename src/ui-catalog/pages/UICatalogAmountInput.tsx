import { useRef, useState } from 'react';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { useIntl } from '~/content/formatting/useIntl';
import { AmountInput, type AmountInputHandle } from '~/ui/components/amount-input/AmountInput';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { KeyButtonPunctuation } from '~/ui/components/num-keyboard/KeyButtonPunctuation';
import { KeyButtonText } from '~/ui/components/num-keyboard/KeyButtonText';
import { NumKeyboard } from '~/ui/components/num-keyboard/NumKeyboard';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

const amounts = [200, 200.324, 0.32, 0.001, 0.5];

export const UICatalogAmountInput = () => {
  const { getCurrencySymbol } = useIntl();
  const input = useRef<AmountInputHandle>(null);
  const [amount, setAmount] = useState(100);
  const pressKey = (key: string) => input.current?.keyInput(key);
  return (
    <SceneBackground navHeaderTop>
      <AmountInput
        ref={input}
        headerTitle="Test Amount Input"
        currencyCode={CurrencyCode.DKK}
        currencySymbol={getCurrencySymbol(CurrencyCode.DKK)}
        amount={amount}
        onValueChange={setAmount}
        enabledWarning={false}
        showWarning={false}
        warningText="warning"
      />
      {amounts.map((value) => (
        <ButtonShy
          key={value}
          type="action"
          title={`set ${value}`}
          onPress={() => setAmount(value)}
        />
      ))}
      <NumKeyboard
        show
        onNumKeyPress={pressKey}
        renderLeftKeyButton={() => <KeyButtonPunctuation onPress={pressKey} />}
        renderRightKeyButton={() => <KeyButtonText text="None" disabled />}
      />
    </SceneBackground>
  );
};
