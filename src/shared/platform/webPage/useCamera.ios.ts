/** The system asks the player when a page wants the camera. */
export const useCamera = (_isWanted?: boolean): boolean => true;
