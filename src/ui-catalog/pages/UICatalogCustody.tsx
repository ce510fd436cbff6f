/*
 * Renders the custody view for one mock account, inside the texts of the custody scene.
 */
import { SceneType } from '~/content/dataContext/SceneType';
import { describeCustody, getCustody } from '~/mocks/customer/custodies';
import { CustodyView } from '~/ui/scenes/trading/custody/CustodyView';
import { SceneTexts } from '~/ui-catalog/kit/SceneTexts';

/**
 * Looked up once at module load, so each render passes the same object.
 */
const custodyAccount = describeCustody(getCustody('custody-depot'));

export const UICatalogCustody = () => (
  <SceneTexts of={SceneType.CUSTODY}>
    <CustodyView custodyAccount={custodyAccount} />
  </SceneTexts>
);
