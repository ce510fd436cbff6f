import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import type { VyxApi } from '~/api/client/VyxApi';
import { ApiProvider } from '~/api/provider/ApiContext';
import { getDecimalDescription } from '~/api/types/getDecimalDescription';
import { useCurrencyConverter } from './useCurrencyConverter';

const convertCurrency = jest.fn();

const renderConverter = (source?: string, target?: string) => {
  const queryClient = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>
      <ApiProvider value={{ convertCurrency } as Partial<VyxApi> as VyxApi}>{children}</ApiProvider>
    </QueryClientProvider>
  );
  return renderHook(() => useCurrencyConverter(source, target), { wrapper }).result;
};

beforeEach(() => {
  convertCurrency.mockReset();
});

test('the rate comes from the conversion of a large amount', async () => {
  convertCurrency.mockResolvedValue({
    convertedAmount: { amount: getDecimalDescription(745_925_000), currencyCode: 'DKK' },
  });
  const converter = renderConverter('EUR', 'DKK');
  expect(converter.current).toMatchObject({ data: undefined, isLoading: true });
  await waitFor(() => expect(converter.current.data?.rate).toBe(7.45925));
  expect(converter.current.data?.convert(100)).toBeCloseTo(745.925);
  expect(convertCurrency).toHaveBeenCalledWith({
    currencyCodeFrom: 'EUR',
    currencyCodeTo: 'DKK',
    originalAmount: 100_000_000,
  });
});

test('a failed conversion leaves no rate', async () => {
  convertCurrency.mockRejectedValue(new Error('offline'));
  const converter = renderConverter('EUR', 'DKK');
  await waitFor(() => expect(converter.current.error).toEqual(new Error('offline')));
  expect(converter.current.data).toBeUndefined();
});

test.each([
  { source: 'DKK', target: 'DKK', rate: 1 },
  { source: undefined, target: undefined, rate: 1 },
  { source: 'DKK', target: undefined, rate: undefined },
])('$source to $target asks nobody', ({ source, target, rate }) => {
  const converter = renderConverter(source, target);
  expect(converter.current.data?.rate).toBe(rate);
  expect(converter.current.isLoading).toBe(false);
  expect(convertCurrency).not.toHaveBeenCalled();
});
