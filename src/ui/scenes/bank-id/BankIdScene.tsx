import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { BankIdNorway } from './norway/BankIdNorway';
import { BankIdSE } from './sweden/BankIdSE';

const BankId = () => (
  <SceneBackground navHeaderTop navTabBottom>
    <BankCountry country={Country.NO}>
      <BankIdNorway />
    </BankCountry>
    <BankCountry country={Country.SE}>
      <BankIdSE />
    </BankCountry>
  </SceneBackground>
);

/** The customer's electronic identity: what there is of it, a new one, and blocking it. */
export const BankIdScene = sceneConnect(BankId, { sceneType: SceneType.BANK_ID });
