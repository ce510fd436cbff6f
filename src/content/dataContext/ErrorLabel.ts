/** The family that an error label's code belongs to. */
export const ErrorCodeType = {
  GlobalErrorCode: 'globalErrorCode',
  VyxApiErrorCode: 'vyxApiErrorCode',
  AppErrorCode: 'appErrorCode',
} as const;
export type ErrorCodeType = (typeof ErrorCodeType)[keyof typeof ErrorCodeType];

export type ErrorLabel = {
  type: ErrorCodeType;
  code: string;
  title: string;
  message: string;
};
