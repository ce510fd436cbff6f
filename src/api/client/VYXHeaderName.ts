/** Headers that the back end sets on its responses. */
export const VYXHeaderName = {
  VYX_COUNTRY: 'vyx-cnty',
  VYX_LOG_ID: 'vyx-logid',
  VYX_ORG_ID: 'vyx-orgid',
  VYX_TRACE_ID: 'vyx-trace-id',
  VYX_GUID: 'vyxguid',
} as const;
export type VYXHeaderName = (typeof VYXHeaderName)[keyof typeof VYXHeaderName];
