import { refusals } from '../frame/BankError.ts';

export const billRefusal = refusals({
  BillNumber: ['ERR_PAY_501', 'The merchant does not know this bill number.'],
  Amount: ['ERR_PAY_502', 'The merchant does not take this amount.'],
  Credit: ['ERR_PAY_503', 'The credit account cannot pay this bill.'],
  Network: ['ERR_PAY_504', 'The bill network cannot be reached.'],
  Duplicate: ['ERR_PAY_505', 'This bill is already saved.'],
  SentBack: ['ERR_PAY_506', 'The merchant sent the payment back.'],
  Maintenance: ['ERR_PAY_508', 'Bill payments are under maintenance.'],
  Restricted: ['ERR_PAY_507', 'This customer cannot pay merchants of this category.'],
});
