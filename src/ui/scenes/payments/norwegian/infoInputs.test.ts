import { getInfoHeaderRows } from './infoInputs';

test.each([undefined, { isKidSupported: false, isKidRequired: false }])(
  'a KID that is sent is shown, whatever the bank says of the receiver (%j)',
  (receiver) => {
    const kid = { label: 'KID', value: '4071826343' };
    expect(getInfoHeaderRows(receiver, kid, { label: 'Message' })).toEqual([kid]);
  },
);
