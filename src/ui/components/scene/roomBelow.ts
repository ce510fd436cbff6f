import { createContext, use } from 'react';

/**
 * How far below the end of its content a screen ends: the home bar of a phone has that room. What belongs on
 * the edge, such as a bar with buttons, reaches down through it.
 */
export const RoomBelowContext = createContext(0);

export const useRoomBelow = () => use(RoomBelowContext);
