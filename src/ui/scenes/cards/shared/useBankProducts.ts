import { useSelector } from 'react-redux';
import type { BankProductCategory } from '~/content/dataContext/BankProduct';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';

/** What the bank sells in the app, in the order of its content. */
export const useBankProducts = (category: BankProductCategory) =>
  useSelector(dataContextSelector.bankProducts).filter((product) => product.category === category);
