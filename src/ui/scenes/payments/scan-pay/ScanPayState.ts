/*
 * Reduces the approval's state and the camera's visibility to the one value that the header
 * follows.
 */
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';

/** What the header has to know of the scene. */
export const ScanPayState = {
  CAMERA: 'Camera',
  IMAGE_APPROVE: 'ImageApprove',
  PENDING: 'Pending',
  SUCCESS: 'Success',
} as const;
export type ScanPayState = (typeof ScanPayState)[keyof typeof ScanPayState];

export const getScanApproveState = (
  approvalState: SwipeApproveState,
  showCamera: boolean,
): ScanPayState => {
  // The approval goes first: during sending or after success, showCamera has no say. Any other
  // approval state falls through to it.
  if (approvalState === SwipeApproveState.SUCCESS) {
    return ScanPayState.SUCCESS;
  }
  if (approvalState === SwipeApproveState.PENDING) {
    return ScanPayState.PENDING;
  }
  return showCamera ? ScanPayState.CAMERA : ScanPayState.IMAGE_APPROVE;
};
