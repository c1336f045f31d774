export { AMEX, Discover, Mastercard, PoweredByStripe, Visa } from './cardMarks';
export { ChatBubble, RainbowBox } from './freeSession';
export { ChevronLeft, ChevronRight, Info, MoneyBackCoin, NoTimeSlot, RadioOff, RadioOn } from './icons';
export {
  CheckComplete,
  ConfettiHero,
  ConnectionPending,
  ConnectVideo,
  Question,
  ScheduledVideo,
} from './illustrations';
