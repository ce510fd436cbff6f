import type { ForeignTransferOption } from '~/api/types/foreignTransfers';

const toOptions = (codes: string): readonly ForeignTransferOption[] =>
  codes
    .trim()
    .split(/\s+/)
    .map((value) => ({ value }));

export const paymentCodeMock = toOptions(
  'ft14 ft26 ft29 ft31 ft35 ft38 ft41 ft43 ft45 ft51 ft52 ft53 ft71 ft79 ft81 ft82',
);

export const clearingCodeMock = toOptions(`
  ACM AES AFA AFL ALW ATS BON CCP CEA CEL CHC CIN COM COP CRP DCP DIF DIL DIV DLA DLL
  DOE DSA DSL EDU EMI EOS FAM FDA FDL FIA FIL FIS FSA FSL GDS GMS GOS GRI IFS IGD IGT
  IID INS IOD IOL IPC IPO IRP IRW ISH ISL ISS ITS LAS LEA LIP LLA LLL LNC LND MCR MWI
  MWO MWP OAT OTS OVT PEN PIN PIP PMS POR POS PPA PPL PRP PRR PRS PRW RDS RFS RNT SAA
  SAL SCO SLA SLL STR STS SVI SVO SVP TCR TCS TKT TOF TTS UTL
`);
